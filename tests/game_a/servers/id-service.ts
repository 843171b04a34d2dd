import { createServer } from "node:http";
import type { AddressInfo } from "node:net";

const FOR_ANY_PAGE = {
  "Access-Control-Allow-Origin": "*",
  "Access-Control-Allow-Headers": "*, Authorization",
  "Access-Control-Expose-Headers": "Date",
};

/** A fake id service that knows one person, with the number 11010519990228002X. It also returns the date. */
export class IdService {
  address = "";

  async start(): Promise<this> {
    const server = createServer(async (request, response) => {
      let form = "";
      for await (const part of request) form += part;
      const isKnown = form.includes("idCardNo=11010519990228002X");
      const data = isKnown ? { result: 0, birthday: "19990228" } : { result: 1 };
      response.writeHead(200, FOR_ANY_PAGE).end(request.method === "POST" ? JSON.stringify({ code: 200, data }) : "");
    });
    await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
    server.unref();
    this.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
    return this;
  }
}
