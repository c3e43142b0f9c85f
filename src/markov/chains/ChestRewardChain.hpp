#pragma once

#include "markov/engine/MarkovProcess.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <map>
#include <optional>

namespace Markov {

// A chest that is being filled: the amount of each currency in it.
struct ChestRewardProcessData {
    Rewards::MainRewardType ChestType = Rewards::MainRewardType::None;
    std::optional<int> Kingdom; // by whose measure it is filled, or none for the player's
    std::map<Rewards::MainRewardType, std::int64_t> Rewards;
};

// Decides how much money and energy a chest holds.
class ChestRewardChain final : public engine::Object {
public:
    void Initialize() { _process.Initialize(); }
    void Process(Rewards::MainRewardType chestType, std::optional<int> kingdom = {});

private:
    MarkovProcess _process{"Chest"};
    engine::Inject<ChestRewardProcessData> _chestRewardProcessData;
};

// Binds the chain and its data, and adds the chests' tables.
void InstallChestRewardChain(engine::Scope& scope);

}
