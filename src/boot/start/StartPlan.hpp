#pragma once

#include "engine/scopes/Inject.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

#include <functional>
#include <map>

namespace Boot {

// The moments of the start at which features ready themselves, in their order. The steps of one moment follow
// each other; those of Visuals and TableScenarios run side by side.
enum class StartMoment {
    Screen, // windows can open; nothing is known of the player yet
    Tables, // the balance tables have come
    PlayerPictures,
    KingdomMap,
    Player,
    Advancement, // the player's cards and what they open
    Opponents,
    Visuals, // what must not be waited for later
    Energy,
    Kingdom, // which one it is
    KingdomPictures,
    Buildings,
    Calendar,
    Shop,
    Attacks, // what others did meanwhile
    // A failure in one of the following is logged, and the start goes on.
    LocalEvents,
    GlobalEvents,
    NextRobbery,
    StarterPack,
    TableScenarios, // what the player is to see when he first comes to the table
};

// What the features of the game bring to its start. Each adds its saves and steps where it binds its
// services:
//     auto& start = scope.Get<Boot::StartPlan>();
//     start.AddSave<GiftsSaveLoadService, GiftsService>();
//     start.At(StartMoment::Visuals, &IGiftsService::Warmup);
class StartPlan final : public engine::Object {
public:
    // Loads a stored object with the player's others. The owners take their fields out of it, and put them
    // back whenever it is saved. Several features may own fields of one object.
    template <class SaveService, class... Owners>
    void AddSave() {
        AddSave(engine::KeyOf<SaveService>(), [](engine::Scope& scope) -> SaveSystem::ISaveLoadService& {
            return scope.Get<SaveService>();
        });
        (_owners.push_back(
             [](engine::Scope& scope) { return scope.Get<SaveService>().Register(scope.Get<Owners>()); }),
         ...);
    }

    // The start waits for the step, if it is a task.
    template <class Service, class Result, class... Parameters>
    void At(StartMoment moment, Result (Service::*step)(Parameters...)) {
        Add(moment, [step](engine::Scope& scope, engine::CancellationToken token) -> engine::Task<> {
            if constexpr (std::is_void_v<Result>) {
                Call(scope, step, token);
                return {};
            } else {
                return Call(scope, step, token);
            }
        });
    }
    // The start goes on beside the step.
    template <class Service, class... Parameters>
    void Beside(StartMoment moment, engine::Task<> (Service::*step)(Parameters...)) {
        Add(moment, [step](engine::Scope& scope, engine::CancellationToken token) -> engine::Task<> {
            Call(scope, step, token);
            return {};
        });
    }

    // For BootstrapState and those after it.
    void RegisterOwners();
    engine::Task<> LoadSaves();
    engine::Task<> Run(StartMoment moment, engine::CancellationToken token);

private:
    using FindSave = std::function<SaveSystem::ISaveLoadService&(engine::Scope& scope)>;
    void AddSave(engine::TypeKey service, FindSave find);
    using Step = std::function<engine::Task<>(engine::Scope& scope, engine::CancellationToken token)>;
    template <class Service, class Result>
    static Result Call(engine::Scope& scope, Result (Service::*step)(), engine::CancellationToken) {
        return (scope.Get<Service>().*step)();
    }
    template <class Service, class Result>
    static Result Call(engine::Scope& scope, Result (Service::*step)(engine::CancellationToken),
                       engine::CancellationToken token) {
        return (scope.Get<Service>().*step)(std::move(token));
    }
    void Add(StartMoment moment, Step step) { _steps[moment].push_back(std::move(step)); }

    std::vector<std::pair<engine::TypeKey, FindSave>> _saves;
    std::vector<std::function<engine::Subscription(engine::Scope& scope)>> _owners;
    std::map<StartMoment, std::vector<Step>> _steps;
    engine::Inject<engine::Scope> _container;
    engine::Subscriptions _registrations;
};

}
