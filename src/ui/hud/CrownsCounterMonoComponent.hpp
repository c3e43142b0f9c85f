/*
 * Shows a crown count as text and as a bar, and offers the flight effects an icon and a root
 * through ICrownsCounter. OnStarted has to come first, since it sets up the bar that the updates
 * use.
 */
#pragma once

#include "engine/drawing/Text.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Ui {

// The player's crowns, with the way to his next level.
class CrownsCounterMonoComponent final : public engine::Component, public Presentation::ICrownsCounter {
public:
    engine::Transform& Icon() override { return *_icon; }
    engine::Transform& FlyEffectRoot() override { return *_flyEffectRoot; }

    void OnStarted() override;
    void UpdateView();
    void Add(int count);
    engine::Task<> UpdateProgress();
    // Sets the bar at once, where UpdateProgress takes a moment and gives a task to wait for.
    void UpdateProgressForce();

private:
    float ShareOfLevel() const;
    void OnLevelChanged();

    engine::Ref<engine::Transform> _icon, _flyEffectRoot;
    engine::Ref<engine::Text> _levelText;
    engine::Ref<engine::Image> _fillBar;
    // Used without a check, unlike the next two services, which may be absent.
    engine::Inject<Rewards::ICountBuildingsService> _countBuildingsService;
    engine::Inject<Features::Player::IPlayerStatisticRuntimeDataService> _playerStatisticRuntimeDataService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    FillBarHorizontal _fillBarHorizontal;
    // The count on the label, which can be behind the service until Add catches up.
    std::int64_t _crowns = 0;

    BOOST_DESCRIBE_CLASS(CrownsCounterMonoComponent, (), (), (),
                         (_icon, _flyEffectRoot, _levelText, _fillBar))
};

}
