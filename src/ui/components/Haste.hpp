#pragma once

#include "engine/base/Object.hpp"
#include "engine/tasks/Task.hpp"

#include <memory>

namespace Ui {

// Lets the game's time run faster for a player who taps while something is shown to him, until it has been.
class Haste final : public engine::Object {
public:
    // Taps make it so many times as fast, for as long as somebody keeps the value.
    [[nodiscard]] std::shared_ptr<void> Allow(double speed = 8);
    void Hurry() const;
    // Until the next tap that comes so many seconds later.
    void Calm(double seconds = 0);
    // At the end of what is shown: whoever has hurried it gets the time to read that.
    engine::Task<> LetRead();

private:
    std::weak_ptr<void> _show;
    double _speed = 1;
    double _calmUntil = 0;
};

}
