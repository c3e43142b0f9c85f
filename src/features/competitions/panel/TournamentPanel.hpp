#pragma once

#include "features/competitions/panel/InfoPanelShower.hpp"
#include "features/competitions/panel/TournamentBoardScroll.hpp"
#include "features/competitions/panel/TournamentTrackView.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Competitions {

// Asks for the first points, and then shows the ranking.
class TournamentPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> JoinPanel, InProgressPanel;
    engine::Ref<engine::Text> GetScoreText, CurrentPlayerScoreText;
    engine::Ref<engine::Image> JoinBar;
    engine::Ref<TournamentTrackView> Track;
    engine::Ref<TournamentBoardScroll> Board;
    engine::Ref<InfoPanelShower> Info;

private:
    BOOST_DESCRIBE_CLASS(TournamentPanel, (),
                         (JoinPanel, InProgressPanel, GetScoreText, CurrentPlayerScoreText, JoinBar, Track,
                          Board, Info),
                         (), ())
};

}
