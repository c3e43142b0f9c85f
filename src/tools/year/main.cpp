#include "engine/base/DebugLog.hpp"
#include "game/ProjectInstaller.hpp"
#include "tools/year/YearOfPlay.hpp"

#include <fmt/core.h>

// Plays a year of the whole game and checks that the player gets what he is promised.
//     year [SEED [DAYS]]
// The game's log and saves stay in the system's folder for temporary files, as "year-SEED".
int main(int count, char** words) {
    Tools::YearSettings settings;
    if (count > 1)
        settings.Seed = std::stoull(words[1]);
    if (count > 2)
        settings.Days = std::stoi(words[2]);
    const std::filesystem::path folder =
        std::filesystem::temp_directory_path() / fmt::format("year-{}", settings.Seed);
    std::filesystem::remove_all(folder);
    engine::SetDataFolder(folder);
    engine::DebugLog::SetConsole(false);
    Cardkeep::AddGameContent();
    try {
        Tools::YearOfPlay year(settings);
        year.Play();
        for (const auto& [name, source] : year.GetWitness().Sources())
            fmt::print("{:<40}{:>6} times  {}\n", name, source.Times, Tools::TextOf(source.Changes));
        fmt::print("{} days; everything adds up\n", settings.Days);
    } catch (const std::exception& error) {
        fmt::print(stderr, "Seed {}, {}\n", settings.Seed, error.what());
        return EXIT_FAILURE;
    }
}
