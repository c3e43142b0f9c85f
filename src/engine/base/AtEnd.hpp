#pragma once

#include <utility>

namespace engine {

// Undoes something on every way out of a scope, an error or a cancelled wait included.
template <class Undo>
class [[nodiscard]] AtEnd {
public:
    explicit AtEnd(Undo undo) : _undo(std::move(undo)) {}
    AtEnd(const AtEnd&) = delete;
    AtEnd& operator=(const AtEnd&) = delete;
    ~AtEnd() { _undo(); }

private:
    const Undo _undo;
};

}
