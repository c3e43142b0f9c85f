#pragma once

#include "engine/base/Ref.hpp"

#include <utility>

namespace engine {

// Undoes something on every way out of a scope, an error or a cancelled wait included. What has been destroyed
// meanwhile needs no undoing.
template <class Undo>
class [[nodiscard]] AtEnd {
public:
    explicit AtEnd(Undo undo) : _undo(std::move(undo)) {}
    AtEnd(const AtEnd&) = delete;
    AtEnd& operator=(const AtEnd&) = delete;
    ~AtEnd() {
        try {
            _undo();
        } catch (const GoneError&) {
        }
    }

private:
    const Undo _undo;
};

}
