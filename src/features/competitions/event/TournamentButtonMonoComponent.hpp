#pragma once

#include "engine/drawing/Text.hpp"
#include "features/competitions/tournament/TournamentService.hpp"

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

}
