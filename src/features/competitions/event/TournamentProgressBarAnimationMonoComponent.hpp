#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace Features::Competitions {

// How the bar moves.
class TournamentProgressBarAnimationMonoComponent final : public engine::Component {
public:
    void OnCreated() override;
    engine::Task<> PlayOpenAnimation(engine::CancellationToken token);
    engine::Task<> PlayCloseAnimation(engine::CancellationToken token);

private:
    engine::Ref<engine::CanvasGroup> _progressBarCanvasGroup;
    engine::Ref<engine::RectTransform> _progressBarAnimationRoot;
    engine::Sequence _progressBarMoveSeq;

    BOOST_DESCRIBE_CLASS(TournamentProgressBarAnimationMonoComponent, (), (), (),
                         (_progressBarCanvasGroup, _progressBarAnimationRoot))
};

}
