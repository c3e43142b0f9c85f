#pragma once

#include "engine/config/Config.hpp"
#include "features/hunt/DuckHuntConfig.hpp"
#include "features/hunt/DuckHuntPartyGamePanel.hpp"
#include "features/hunt/DuckHuntPayment.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Hunt {

class DuckHuntGamePanelPresenter final : public Ui::PanelPresenter<DuckHuntPartyGamePanel> {
public:
    engine::Task<> Initialize() override;
    // The coins of a shot fly from the duck into their slot.
    void ShowHit(engine::Ref<engine::Transform> duck, std::int64_t money);
    void ShowMiss();

    // The result comes over the pond.
    engine::Task<> ShowResult(engine::CancellationToken token);
    // What the hunt has brought counts up to what it pays.
    engine::Task<> CountCoins(DuckHuntCoins coins, engine::CancellationToken token);

private:
    engine::Task<> CountResult(std::int64_t from, std::int64_t to);

    engine::Config<DuckHuntConfig> _config;
    engine::Inject<DuckHuntRuntimeService> _runtimeService;
    engine::Inject<Raids::IFakePlayersService> _fakePlayersService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
