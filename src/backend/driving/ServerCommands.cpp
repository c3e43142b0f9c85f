/*
 * Adds a single driver command, "server", whose first word picks a subcommand from a table. Each
 * entry holds its usage text, the least number of words it needs and the function that does the
 * work on the ServerLine. Functions that only change something return an empty text, the others
 * return what they found.
 */
#include "backend/driving/ServerCommands.hpp"

namespace BackEnd {

using Driving::DriveError;
using Driving::Joined;
using Driving::NumberIn;
using Words = Driving::Driver::Words;

namespace {

struct Command {
    std::string_view Usage;
    // Counted without the subcommand's own name. The functions index that many words unchecked, so
    // this number must cover the ones they need.
    std::size_t LeastWords;
    std::string (*Run)(ServerLine&, Words);
};

std::string Get(ServerLine& line, Words words) {
    return line.Server.StoredObject(words[0], words[1]).value_or("none");
}

std::string Set(ServerLine& line, Words words) {
    // The words from the third on are joined again, so the JSON may contain spaces.
    line.Server.StoreObject(words[0], words[1], Joined(words.subspan(2)));
    return {};
}

std::string Wallet(ServerLine& line, Words words) {
    // With a value the balance is set first, so the answer shows the new one.
    if (words.size() > 1)
        line.Server.SetBalance(words[0], NumberIn<std::int64_t>(words[1]));
    return std::to_string(line.Server.Balance(words[0]));
}

std::string Calls(ServerLine& line, Words) {
    std::string text;
    for (const std::string& call : line.TakeCalls())
        text += call + "\n";
    return text;
}

std::string Down(ServerLine& line, Words) {
    line.IsDown = true;
    return {};
}

std::string Up(ServerLine& line, Words) {
    line.IsDown = false;
    return {};
}

std::string Delay(ServerLine& line, Words words) {
    line.DelaySeconds = NumberIn<double>(words[0]);
    return {};
}

std::string Refuse(ServerLine& line, Words words) {
    line.Refuse(words[0], NumberIn<int>(words[1]), words.size() > 2 ? NumberIn<int>(words[2]) : 200);
    return {};
}

std::string Lose(ServerLine& line, Words words) {
    line.LoseAnswers(NumberIn<int>(words[0]));
    return {};
}

const std::map<std::string, Command, std::less<>> commands{
    {"get", {"COLLECTION KEY", 2, Get}},
    {"set", {"COLLECTION KEY JSON", 3, Set}},
    {"wallet", {"KEY [VALUE]", 1, Wallet}},
    {"calls", {"", 0, Calls}},
    {"down", {"", 0, Down}},
    {"up", {"", 0, Up}},
    {"delay", {"SECONDS", 1, Delay}},
    {"refuse", {"RPC N [STATUS]", 2, Refuse}},
    {"lose", {"N", 1, Lose}},
};

std::string Usage() {
    std::string text = "server";
    // The text equals "server" only before the first entry, which gives "server calls | delay
    // SECONDS | down" and so on in the map's order.
    for (const auto& [name, command] : commands)
        text += (text == "server" ? " " : " | ") + name + (command.Usage.empty() ? "" : " ") +
                std::string(command.Usage);
    return text;
}

}

void AddServerCommands(Driving::Driver& driver, ServerLine& line) {
    // The line is captured by reference and must live as long as the command can be called.
    driver.Add(Usage(), [&line](Words words) {
        const auto command = words.empty() ? commands.end() : commands.find(words[0]);
        // Here the subcommand's name counts as a word: "get a b" has 3 against 2 and passes, "get
        // a" has 2 and is answered with the usage. The test for end comes first because the entry
        // is read after it.
        if (command == commands.end() || words.size() <= command->second.LeastWords)
            throw DriveError(Usage());
        return command->second.Run(line, words.subspan(1));
    });
}

}
