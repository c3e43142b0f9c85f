#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"
#include "game/ProjectInstaller.hpp"
#include "tools/simulator/run/SimulatedPlay.hpp"

#include <deque>
#include <fmt/core.h>

namespace {

// The end of the game's log, for a run that failed.
class LastLines {
public:
    void Print() const {
        for (const std::string& line : _lines)
            fmt::print(stderr, "{}\n", line);
    }

private:
    static constexpr std::size_t Count = 100;
    std::deque<std::string> _lines;
    std::shared_ptr<void> _listener =
        engine::DebugLog::Listen([this](engine::LogChannel, std::string_view line) {
            _lines.emplace_back(line);
            if (_lines.size() > Count)
                _lines.pop_front();
        });
};

void PrintDays(const std::vector<Tools::SimulatedDay>& days) {
    fmt::print("{:>4}{:>7}{:>14}{:>14}{:>14}{:>12}{:>8}{:>9}\n", "day", "hands", "coins won", "coins spent",
               "coins", "energy won", "crowns", "kingdom");
    int number = 0;
    for (const Tools::SimulatedDay& day : days)
        fmt::print("{:>4}{:>7}{:>14}{:>14}{:>14}{:>12}{:>8}{:>9}\n", ++number, day.Hands, day.CoinsWon,
                   day.CoinsSpent, day.Coins, day.EnergyWon, day.Crowns, day.Kingdom);
}

}

// Plays a new player's game by itself, with troubles on the line to the server, and checks that everything
// adds up.
//     simulate [ENERGY] [SEED] [DAYS]     100000, 1 and no time for events, when left out
// The simulator's log stays in the folder "simulation"; a failure ends with the game's last lines.
int main(int count, char** arguments) {
    const auto number = [&](int place, int usual) {
        return place < count ? std::atoi(arguments[place]) : usual;
    };
    const std::filesystem::path folder = std::filesystem::absolute("simulation");
    std::filesystem::remove_all(folder);
    engine::SetDataFolder(folder);
    engine::DebugLog::SetConsole(false);
    const LastLines lastLines;
    Cardkeep::AddGameContent();
    try {
        Tools::SimulatedPlay play(
            {.StartEnergy = number(1, 100'000), .Seed = std::uint64_t(number(2, 1)), .Days = number(3, 0)});
        play.Run();
        fmt::print("{} hands with {} troubles on the line; everything adds up\n", play.Hands(),
                   play.Troubles());
        PrintDays(play.Days());
        for (const auto& [key, entry] : play.Purse().Entries)
            fmt::print("{:<14}{:<24}{:>12} in {:>7} changes, {} refused\n", key.first, key.second,
                       entry.Amount, entry.Count, entry.Refused);
    } catch (const std::exception& error) {
        lastLines.Print();
        fmt::print(stderr, "{}\n", error.what());
        return EXIT_FAILURE;
    }
}
