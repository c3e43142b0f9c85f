#pragma once

#include "engine/base/Ref.hpp"

#include <vector>

namespace Foundation {

// Follows the speed at which testers play.
class ISubjectSpeedHandler {
public:
    virtual ~ISubjectSpeedHandler() = default;
    virtual float SpeedDivider() const = 0;
    virtual void SetSpeedDivider(float speedDivider) = 0;
};

// Holds the speed of the whole game: waits and tweens are divided by it, rates of playing multiplied, each
// when it starts. A handler that is gone is forgotten.
class GameSpeedProxy final : public engine::Object, public ISubjectSpeedHandler {
public:
    float SpeedDivider() const override { return _speedDivider; }
    // Only the proxy's own value.
    void SetSpeedDivider(float speedDivider) override { _speedDivider = speedDivider; }

    void Register(ISubjectSpeedHandler& handler) {
        _handlers.emplace_back(&handler);
        handler.SetSpeedDivider(1);
    }
    void Notify(float speedDivider) {
        std::erase(_handlers, nullptr);
        for (const auto& handler : std::vector(_handlers))
            handler->SetSpeedDivider(speedDivider);
        _speedDivider = speedDivider;
    }

private:
    std::vector<engine::Ref<ISubjectSpeedHandler>> _handlers;
    float _speedDivider = 1;
};

}
