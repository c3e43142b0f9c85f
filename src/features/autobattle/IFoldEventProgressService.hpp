#pragma once

#include "engine/base/Event.hpp"

#include <cstdint>
#include <string>

namespace Features::AutoBattle {

// Counts folded hands until they open the card battle, each as soon as it is paid.
class IFoldEventProgressService {
public:
    virtual ~IFoldEventProgressService() = default;
    virtual void Initialize(const std::string& foldEventId, std::int64_t reachToOpenEvent) = 0;
    virtual void IncreaseProgress(float countCardsToFold) = 0;
    // When the player has seen his cards fold: until then the button tells nothing of them.
    virtual void ShowProgress() = 0;
    virtual void CleanUp() = 0;
    virtual void LoadData(float goalOpenFoldEvent, bool isFoldEventOpen, const std::string& foldEventId) = 0;
    virtual bool IsFoldEventOpen() const = 0;
    virtual float CurrentProgress() const = 0;
    virtual float GoalOpenFoldEvent() const = 0;
    virtual std::string FoldEventID() const = 0;
    virtual float ReachToFinishProgress() const = 0;
    virtual engine::Event<float>& OnUpdateProgress() = 0;
    virtual engine::Event<bool>& OnFoldEventOpen() = 0;
};

}
