#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/plinko/board/IPlinkoBonusReward.hpp"
#include "features/plinko/rules/PlinkoRound.hpp"
#include "presentation/icons/IIconService.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Plinko {

// A small bumper: it shows what it gives, and its charge as an arc.
class PlinkoBoostBonusMonoComponent final : public engine::Component, public IPlinkoBonusReward {
public:
    // Which of the two it is.
    void Initialize(int index) { _indexBoost = index; }

    int SetProgress() override;
    float GetCollisionPower() const override;
    bool IsActive() const override { return _round->IsBoostRunning(_indexBoost); }

    void OnStarted() override;

private:
    engine::Task<> SetupReward();
    // The reward swells, is gone, and the next one comes.
    engine::Task<> ActivateWithDelay();
    engine::Motion<float> ShowCharge(float charge, double seconds);
    float Charge() const {
        return _dataService->SaveData().CurrentBoostProgressViewByIndexBoost.at(_indexBoost);
    }

    int _indexBoost = 0;
    engine::Ref<engine::SpriteRenderer> _progress;
    engine::Ref<engine::Transform> _rewardViewTransform;
    engine::Ref<engine::SpriteRenderer> _rewardIcon;
    engine::Ref<engine::WorldText> _amountRewardText;
    engine::Ref<engine::ParticleSystem> _activationParticle;
    engine::Inject<PlinkoRound> _round;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<BoostRewardGiver> _boostRewardGiver;
    engine::Config<PlinkoConfig> _config;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoBoostBonusMonoComponent, (), (), (),
                         (_progress, _rewardViewTransform, _rewardIcon, _amountRewardText,
                          _activationParticle))
};

}
