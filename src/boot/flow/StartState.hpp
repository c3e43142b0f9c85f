#pragma once

#include "boot/GlobalState.hpp"
#include "boot/IAnalyticService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/states/State.hpp"
#include "logging/Log.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Boot {

// One state of the game's start. What it can't go on without stops the start: the step is logged by its name
// and the player may try again.
class StartState : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) final;

protected:
    virtual engine::Task<> Run(engine::CancellationToken token) = 0;
    void EnterState(GlobalState state) { _gameStateMachine->EnterState(state); }
    // On the loading screen, from 0 to 100.
    void SetProgress(float percent, const std::string& description);
    void TrackBootState(const std::string& step) { _analyticService->TrackBootState(step); }

    // Calls a step of a service. A feature that isn't part of the game is passed over.
    template <class Service, class... Parameters, class... Args>
    engine::Task<> Call(engine::Task<> (Service::*step)(Parameters...), Args... args) {
        Service* service = _container->Find<Service>();
        return service ? (service->*step)(args...) : engine::Task<>();
    }
    template <class Service, class... Parameters, class... Args>
    void Call(void (Service::*step)(Parameters...), Args... args) {
        if (Service* service = _container->Find<Service>())
            (service->*step)(args...);
    }

    engine::Inject<engine::Scope> _container;

private:
    engine::Inject<IGameStateMachine> _gameStateMachine;
    engine::Inject<IAnalyticService> _analyticService;
    engine::Inject<Ui::IPanelService> _panelService;
    std::string _step;
};

}
