#include "features/eventbar/EventBarWarmupEntity.hpp"

#include "balance/QueueKingdomsContainer.hpp"
#include "logging/Log.hpp"

namespace Features::EventBar {

using namespace engine;

Task<bool> EventBarWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _eventBarRewards = Balance::TableOf<EventBarRewardsContainer>(*_globalBalanceService)
                           .Get(DefinitionData().EventBarRewardType);
    co_return !_eventBarRewards.empty();
}

Task<bool> EventBarWarmupEntity::WarmupContent(CancellationToken token) {
    _run->Keep(
        _flyingEffectsService->AddEventCardEffectService(_config->FlyingEffect, _config->MiniIconSprite));
    if (_config->EffectPlayer)
        co_await _dynamicEffectsService->Initialize(
            GlobalEvents::ContentType::Bar, {{{Presentation::EffectName::EventPoof, _config->EffectPlayer}}},
            token);
    co_return true;
}

Task<bool> EventBarWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(_config->Panel);
    _run->AddSounds(Presentation::SoundsGroupName::EventBar);
    co_return true;
}

void EventBarWarmupEntity::Cleanup() {
    if (_config->EffectPlayer)
        _dynamicEffectsService->Cleanup(GlobalEvents::ContentType::Bar);
}

TemplateHandle EventBarWarmupEntity::GetCurrentBiomeEventBar() const {
    const int kingdom = _biomeService->GetCurrentKingdomLevel();
    auto kingdoms = Balance::TableOf<Balance::QueueKingdomsContainer>(*_globalBalanceService).Get();
    std::erase_if(kingdoms, [](const auto& row) { return !Templates::Exists(row.EventBarAddress); });
    const auto* row = Balance::NearestRow(kingdoms, &Balance::QueueKingdomsData::Number, kingdom);
    if (!row || row->Number != kingdom)
        Log::EventBar::Error("Cant Load Event bar for {0}", kingdom);
    return row ? TemplateHandle(row->EventBarAddress) : TemplateHandle();
}

}
