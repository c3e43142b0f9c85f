#pragma once

#include "features/collections/IBoosterHintCaller.hpp"
#include "features/collections/IChestHintCaller.hpp"
#include "features/collections/hints/HintTooltip.hpp"

#include <optional>

namespace Features::Collections {

// On an icon: a touch tells what the icon stands for.
class HintCaller : public engine::Component, public engine::IPointerDownHandler {
public:
    void OnPointerDown(const engine::PointerEvent&) override { HintShow(); }

protected:
    virtual void HintShow() = 0;
    engine::Inject<HintTooltip> _hintTooltip;
};

class ChestHintCallerMonoComponent final : public HintCaller, public IChestHintCaller {
public:
    void SetChestType(Rewards::MainRewardType chestType) override { _chestType = chestType; }

private:
    void HintShow() override;
    Rewards::MainRewardType _chestType = Rewards::MainRewardType::None;
    BOOST_DESCRIBE_CLASS(ChestHintCallerMonoComponent, (), (), (), (_chestType))
};

class BundleHintCallerMonoComponent final : public HintCaller {
public:
    void Initialize(Rewards::RewardsList rewardBases) { _rewardsBases = std::move(rewardBases); }

private:
    void HintShow() override { _hintTooltip->SpawnBundleRewardHint(_rewardsBases, GetRect()); }
    Rewards::RewardsList _rewardsBases;
};

class BoosterHintCallerMonoComponent final : public HintCaller, public IBoosterHintCaller {
public:
    void SetBoosterType(Boosters::BoosterType boosterType) override { _boosterType = boosterType; }

private:
    void HintShow() override {
        if (_boosterType)
            _hintTooltip->SpawnBoosterHint(*_boosterType, GetRect());
    }
    std::optional<Boosters::BoosterType> _boosterType;
};

}
