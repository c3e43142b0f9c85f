#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

// The ordered start: connects, loads what the player has, and readies every service for the first mode. Each
// step leans on what an earlier one set up.
class BootstrapState final : public StartState {
private:
    engine::Task<> Run(engine::CancellationToken token) override;

    engine::Task<> StartPlatform(engine::CancellationToken token);
    engine::Task<> CheckCatalogs();
    engine::Task<> StartPublisherSdk(engine::CancellationToken token);
    engine::Task<> StartScreen(engine::CancellationToken token);
    engine::Task<> Connect(engine::CancellationToken token);
    void RegisterSaveData();
    engine::Task<> LoadSaveData();
    engine::Task<> StartPlayer(engine::CancellationToken token);
    engine::Task<> StartKingdomAdvancement(engine::CancellationToken token);
    engine::Task<> WarmUpVisuals(engine::CancellationToken token);
    engine::Task<> StartKingdom(engine::CancellationToken token);
    engine::Task<> StartShopAndEvents(engine::CancellationToken token);

    // Hands the subjects that are part of the game to their save service.
    template <class SaveService, class... Subjects>
    void Register() {
        if (SaveService* saveService = _container->Find<SaveService>())
            (RegisterSubject(*saveService, _container->Find<Subjects>()), ...);
    }
    template <class SaveService, class Subject>
    static void RegisterSubject(SaveService& saveService, Subject* subject) {
        if (subject)
            saveService.Register(dynamic_cast<engine::Object&>(*subject));
    }
    // Side by side, as far as they are part of the game.
    template <class... SaveServices>
    engine::Task<> LoadAll() {
        std::vector<engine::Task<>> loads;
        const auto load = [&](auto* saveService) {
            if (saveService)
                loads.push_back(saveService->InitializeAndLoad());
        };
        (load(_container->Find<SaveServices>()), ...);
        return engine::WhenAll(std::move(loads));
    }
};

}
