#pragma once

#include "engine/templates/Templates.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/competitions/panel/TournamentTrackView.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Competitions {

// The tournament's button: the player's place stands on it, and his points fly to it.
class TournamentButtonMonoComponent final : public engine::Component,
                                            public BlackJack::IResourceViewForEffectsComponent {
public:
    void OnStarted() override;
    engine::SceneObject& Target() const override { return *_target; }
    void Play() override {}
    void ForcePlay() override {}

private:
    void UpdateInfoOnButton();

    engine::Ref<engine::SceneObject> _target;
    engine::Ref<engine::Text> _playerNumberText;
    engine::Subscriptions _subscriptions;
    engine::Inject<TournamentRuntimeDataService> _runtimeDataService;
    engine::Inject<TournamentService> _tournamentService;

    BOOST_DESCRIBE_CLASS(TournamentButtonMonoComponent, (), (), (), (_target, _playerNumberText))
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
