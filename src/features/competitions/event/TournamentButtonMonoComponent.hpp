#pragma once

#include "engine/templates/Templates.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/competitions/panel/TournamentTrackView.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Competitions {

// The player's place stands on the tournament's button.
class TournamentButtonMonoComponent final : public engine::Component {
public:
    void OnStarted() override;

private:
    void UpdateInfoOnButton();

    engine::Ref<engine::Text> _playerNumberText;
    engine::Subscriptions _subscriptions;
    engine::Inject<TournamentRuntimeDataService> _runtimeDataService;
    engine::Inject<TournamentService> _tournamentService;

    BOOST_DESCRIBE_CLASS(TournamentButtonMonoComponent, (), (), (), (_playerNumberText))
};

// Comes out of the button after a gain, with the bar of points.
class TournamentButtonProgressMonoComponent final : public engine::Component {
public:
    engine::Task<> UpdateProgressBar(ProgressPicture before, std::vector<ProgressStep> steps,
                                     engine::CancellationToken token);

private:
    engine::TemplateHandle _progressBar;
    engine::Inject<Ui::IPanelService> _panelService;

    BOOST_DESCRIBE_CLASS(TournamentButtonProgressMonoComponent, (), (), (), (_progressBar))
};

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
