#pragma once

#include "engine/drawing/Text.hpp"
#include "features/competitions/panel/TournamentProgressRewardView.hpp"
#include "features/competitions/tournament/ProgressTrack.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Competitions {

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
    float _stripStart = 0; // where the bar begins
    ProgressPicture _shown;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(TournamentTrackView, (), (), (),
                         (_fillBar, _strip, _rewards, _lastPrize, _countText))
};

}
