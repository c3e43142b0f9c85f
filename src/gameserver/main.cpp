#include "engine/storage/Files.hpp"
#include "gameserver/HttpFront.hpp"

#include <cstdlib>
#include <iostream>

// gameserver [--port 7350] [--data FOLDER] [--tables FOLDER] [--key SERVERKEY] [--address 127.0.0.1]
int main(int count, char** words) {
    std::map<std::string, std::string> options{{"--port", "7350"},
                                               {"--data", engine::DataFolder().string()},
                                               {"--tables", (engine::ContentFolder() / "tables").string()},
                                               {"--key", ""},
                                               {"--address", "127.0.0.1"}};
    for (int index = 1; index + 1 < count; index += 2) {
        if (!options.contains(words[index])) {
            std::cerr << "Unknown option " << words[index] << "\n";
            return EXIT_FAILURE;
        }
        options[words[index]] = words[index + 1];
    }
    try {
        GameServers::GameServer server(
            {.DataFile = std::filesystem::path(options["--data"]) / "gameserver.db",
             .TablesFolder = options["--tables"],
             .ServerKey = options["--key"]});
        GameServers::HttpFront front(server, std::stoi(options["--port"]), options["--address"]);
        std::cout << "The game server listens on port " << front.Port() << std::endl;
        front.Wait();
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return EXIT_FAILURE;
    }
}
