#pragma once

#include "features/competitions/TournamentStorageData.hpp"
#include "features/hints/HintTooltip.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/components/ClicksHandlerUI.hpp"

namespace Features::Competitions {

// A reward on the bar: received, next or later. A touch tells how many points it needs.
class TournamentProgressRewardView final : public engine::Component {
public:
    void Show(const TournamentProgressRewardData& reward, bool isNext);
    void MarkAsNext() { _plate->SetSprite(_nextPlate); }
    engine::Task<> PlayCompleted(engine::CancellationToken token);

private:
    void SetCompleted(bool isCompleted);

    engine::Ref<Rewards::RewardViewMonoComponent> _reward;
    engine::Ref<engine::Transform> _completedTick;
    engine::Ref<engine::Image> _plate; // the last prize has none
    engine::SpriteHandle _completedPlate, _nextPlate, _laterPlate;
    engine::Ref<Ui::ClicksHandlerUI> _clicksHandlerUI; // only in the window
    engine::SpriteHandle _pointsIcon;
    std::string _hintText;
    engine::Subscription _touches;
    engine::Inject<Hints::HintTooltip> _hintTooltip;
    engine::Inject<Presentation::IEffectsService> _effectsService;

    BOOST_DESCRIBE_CLASS(TournamentProgressRewardView, (), (), (),
                         (_reward, _completedTick, _plate, _completedPlate, _nextPlate, _laterPlate,
                          _clicksHandlerUI, _pointsIcon, _hintText))
};

}
