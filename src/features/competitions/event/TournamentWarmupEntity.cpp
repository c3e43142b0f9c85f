#include "features/competitions/event/TournamentWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "features/competitions/tournament/TournamentTables.hpp"

namespace Features::Competitions {

using namespace engine;

Task<bool> TournamentWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _type = Balance::TableOf<TournamentTypeContainer>(*_globalBalanceService)
                .Get(DefinitionData().TournamentType);
    co_return _type != nullptr;
}

Task<bool> TournamentWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(TournamentVisualConfig::Of(_run->ContentData().Context)->Panel);
    _run->AddSounds(Presentation::SoundsGroupName::Tournament);
    co_return true;
}

}
