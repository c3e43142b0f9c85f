#include "engine/storage/Files.hpp"
#include "gameserver/HttpFront.hpp"

#include <cstdlib>
#include <iostream>

namespace {

using Options = std::map<std::string, std::string>;

Options ReadOptions(int count, char** words) {
    Options options{{"--port", "7350"},
                    {"--data", engine::DataFolder().string()},
                    {"--tables", (engine::ContentFolder() / "tables").string()},
                    {"--calendar", (engine::ContentFolder() / "calendar").string()},
                    {"--key", ""},
                    {"--address", "127.0.0.1"}};
    for (int index = 1; index < count; index += 2) {
        const auto option = options.find(words[index]);
        if (option == options.end() || index + 1 == count)
            throw std::runtime_error("gameserver [--port 7350] [--data FOLDER] [--tables FOLDER] "
                                     "[--calendar FOLDER] [--key SERVERKEY] [--address 127.0.0.1]");
        option->second = words[index + 1];
    }
    return options;
}

int PortIn(const std::string& text) {
    char* end = nullptr;
    const long port = std::strtol(text.c_str(), &end, 10);
    if (text.empty() || *end || port < 0 || port > 65535)
        throw std::runtime_error(text + " is no port");
    return int(port);
}

}

int main(int count, char** words) {
    try {
        const Options options = ReadOptions(count, words);
        GameServers::GameServer server(
            {.DataFile = std::filesystem::path(options.at("--data")) / "gameserver.db",
             .TablesFolder = options.at("--tables"),
             .CalendarFolder = options.at("--calendar"),
             .ServerKey = options.at("--key")});
        GameServers::HttpFront front(server, PortIn(options.at("--port")), options.at("--address"));
        std::cout << "The game server listens on port " << front.Port()
                  << "\nGames on this machine need the Host 127.0.0.1 in their settings, too" << std::endl;
        front.Wait();
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return EXIT_FAILURE;
    }
}
