#pragma once

#include "features/plinko/rules/PlinkoDataService.hpp"

namespace Features::Plinko {

// Says what each of the two small bumpers gives, and what comes after it.
class BoostRewardGiver final : public engine::Object {
public:
    // Sees to it that each bumper has a reward: in a new run, and where the record has lost one.
    void Initialize();
    // An error for a bumper that has none.
    const BoostReward& GetBoostReward(int indexBoost) const;
    // When it was given.
    void ChangeReward(int indexBoost);

private:
    void DrawAll();
    Rewards::SharedReward Draw(Rewards::MainRewardType kind) const;

    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
};

}
