/*
 * Declares the service that spawns the button of the next robbery and hands it out to others,
 * along with the functions that register it.
 */
#pragma once

#include "features/player/IPlayerService.hpp"
#include "features/raids/INextStealService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Raids {

class NextStealService final : public engine::Object, public INextStealService {
public:
    void Initialize() override;
    // Empty until a button has been spawned, afterwards the one spawned last.
    engine::Ref<Foundation::Actor> Button() const override { return _button; }

private:
    void SpawnNextSteal();

    engine::Ref<Foundation::Actor> _button;
    engine::Subscription _panelOpened;
    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Ui::IPanelService> _panelService;
};

void InstallNextSteal(engine::Scope& scope);
void AddNextSteal();

}
