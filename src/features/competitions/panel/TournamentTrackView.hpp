#pragma once

#include "engine/animation/Motions.hpp"
#include "features/collections/hints/HintTooltip.hpp"
#include "features/competitions/tournament/ProgressTrack.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/components/ClicksHandlerUI.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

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
    engine::Inject<Collections::HintTooltip> _hintTooltip;
    engine::Inject<Presentation::IEffectsService> _effectsService;

    BOOST_DESCRIBE_CLASS(TournamentProgressRewardView, (), (), (),
                         (_reward, _completedTick, _plate, _completedPlate, _nextPlate, _laterPlate,
                          _clicksHandlerUI, _pointsIcon, _hintText))
};

// The bar of points with the three next rewards on it and the last prize at its end.
class TournamentTrackView final : public engine::Component {
public:
    void OnCreated() override;
    void Show(const ProgressPicture& picture);
    // Nothing is decided here: when it is cut short, only the motion ends.
    engine::Task<> Play(std::vector<ProgressStep> steps, engine::CancellationToken token);

private:
    engine::Task<> MoveOn(ProgressPicture next, engine::CancellationToken token);
    void ShowCount();
    float PlaceOf(std::size_t slot) const { return _shown.Places[slot + 1] * _width; }
    void PlaySound(Presentation::AudioClipName clip) const;

    engine::Ref<engine::Image> _fillBar;
    engine::Ref<engine::RectTransform> _strip;
    std::vector<engine::Ref<TournamentProgressRewardView>> _rewards;
    engine::Ref<TournamentProgressRewardView> _lastPrize;
    engine::Ref<engine::Text> _countText;
    Ui::FillBarHorizontal _bar;
    float _width = 0;
    ProgressPicture _shown;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(TournamentTrackView, (), (), (),
                         (_fillBar, _strip, _rewards, _lastPrize, _countText))
};

}
