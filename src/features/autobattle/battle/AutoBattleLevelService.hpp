#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/autobattle/battle/AutoBattleEnemiesConfiguration.hpp"
#include "features/autobattle/battle/AutoBattleLevelConfiguration.hpp"
#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"
#include "features/autobattle/battle/AutoBattleTables.hpp"

namespace Features::AutoBattle {

// What the running event says of its battle.
struct AutoBattleLocation {
    AutoBattleLocationNetworkData Data;
    const AutoBattleEnemiesNetworkContainer* Enemies = nullptr;
    const AutoBattleGoogleSheetsDatasLevelCompleteNetworkContainer* LevelComplete = nullptr;
    const AutoBattleMultipliersContainer* Multipliers = nullptr;
};

// The levels, one after the other, with their monsters.
class AutoBattleLevelService final : public engine::Object {
public:
    // Before anything else of the battle is asked for.
    void Construct(AutoBattleLocation location) { _location = std::move(location); }
    const AutoBattleLocation& Location() const { return _location; }

    int LevelNumber() const { return _saveLoadService->Battle().LevelIndex + 1; }
    bool IsLastLevel() const { return LevelNumber() >= int(_configuration->Levels.size()); }
    // Puts the level's monsters up, unless some of them are there already.
    void BuildLevel();
    // From the first level on.
    void StartAgain();
    // Where nobody stands; none when the level is full.
    std::optional<int> FreePosition() const;

private:
    AutoBattleLocation _location;
    engine::Config<AutoBattleLevelConfiguration> _configuration;
    engine::Config<AutoBattleEnemiesConfiguration> _monsters;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
};

}
