#pragma once

#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/competitions/panel/TournamentBoardScroll.hpp"
#include "features/competitions/panel/TournamentRows.hpp"
#include "features/competitions/tournament/TournamentPayout.hpp"

namespace Features::Competitions {

// How the places from one to the next of these look at the end.
struct TournamentPlaceLook {
    int LastPlace = 0;
    engine::SpriteHandle Wreath; // or none
    engine::SpriteHandle Medal;  // or none
    std::string Text;            // with {} for the place
    bool HasNumber = false;      // on the medal
};
BOOST_DESCRIBE_STRUCT(TournamentPlaceLook, (), (LastPlace, Wreath, Medal, Text, HasNumber))

struct TournamentEndPanelViewConfiguration {
    static constexpr const char* FileName = "competitions/TournamentEndPanel";

    // The last one is for all other places.
    std::vector<TournamentPlaceLook> Places;
    engine::TemplateHandle Reward;

    const TournamentPlaceLook& LookOf(int place) const;
};
BOOST_DESCRIBE_STRUCT(TournamentEndPanelViewConfiguration, (), (Places, Reward))

// A tournament is over. The best see the last ranking first; everybody sees his prizes, which are his
// already.
class TournamentEndPanel final : public engine::Component {
public:
    static constexpr int LastWinner = 10;

    // Until the player has tapped his way through.
    engine::Task<> Play(TournamentResult result, engine::CancellationToken token);

private:
    void ShowPlace(const TournamentResult& result);

    engine::Ref<engine::SceneObject> _winnerWithStats, _claimStep;
    engine::Ref<TournamentBoardScroll> _board;
    engine::Ref<engine::Button> _continueButton, _claimButton;
    engine::Ref<engine::Image> _playerIconImage, _playerPanelImage, _playerMedalImage;
    engine::Ref<engine::Text> _playerNumberText, _winnerText;
    engine::Ref<engine::SceneObject> _rewardsRoot;
    engine::Config<TournamentEndPanelViewConfiguration> _config;
    engine::Inject<TournamentRows> _rows;
    engine::Inject<Player::IPlayerService> _playerService;

    BOOST_DESCRIBE_CLASS(TournamentEndPanel, (), (), (),
                         (_winnerWithStats, _claimStep, _board, _continueButton, _claimButton,
                          _playerIconImage, _playerPanelImage, _playerMedalImage, _playerNumberText,
                          _winnerText, _rewardsRoot))
};

}
