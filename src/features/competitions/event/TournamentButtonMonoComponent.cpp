#include "features/competitions/event/TournamentButtonMonoComponent.hpp"

#include "foundation/scene/Actor.hpp"

namespace Features::Competitions {

using namespace engine;

void TournamentButtonMonoComponent::OnStarted() {
    _runtimeDataService->TournamentButton() = Get<Foundation::Actor>();
    _subscriptions += _tournamentService->PlayersWasSorted().Subscribe([this] { UpdateInfoOnButton(); });
    UpdateInfoOnButton();
}

void TournamentButtonMonoComponent::UpdateInfoOnButton() {
    _playerNumberText->SetText(std::to_string(_runtimeDataService->TournamentPlayerData().Number));
    _playerNumberText->Holder().SetActive(_runtimeDataService->HasJoined());
}

}
