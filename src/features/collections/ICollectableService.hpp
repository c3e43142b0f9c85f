#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::Collections {

// Knows which sets of the album are complete.
class ICollectableService {
public:
    virtual ~ICollectableService() = default;
    virtual void InitializeCardsModels() = 0;
    virtual bool HasCompleteAnySet() const = 0;
    virtual bool HasCompleteBook() const = 0;
    virtual void LoadSets() = 0;
    virtual engine::Task<> WarmUpCards(engine::CancellationToken token) = 0;
    virtual engine::Task<> WarmUpUI(engine::CancellationToken token) = 0;
    virtual void CleanupUI() = 0;
    virtual void PostInitialize() = 0;
};

}
