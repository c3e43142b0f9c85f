#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/components/RendererCollectorMonoComponent.hpp"

namespace Rewards {

// Lets the bet button fade for a reveal.
class RewardGameViewsUIDecoration final : public engine::Object {
public:
    void FadeGameViews() const;
    void UnFadeGameViews() const;

private:
    // None while there is no bet button.
    engine::Ref<Ui::RendererCollectorMonoComponent> Collector() const;

    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
