import "../engine/draw/device/without-page";
