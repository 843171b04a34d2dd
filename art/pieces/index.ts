export { type Piece, type PieceFrame, type PieceSheet, pieceSheet } from "./piece-sheet";
