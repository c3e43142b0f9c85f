#pragma once

#include "engine/base/Object.hpp"

#include <string>

namespace engine {

// What the game asks of the other programs on the player's machine.
class IDesktop {
public:
    virtual ~IDesktop() = default;
    // So that the player can paste it elsewhere.
    virtual void CopyText(const std::string& text) = 0;
    // In the player's browser.
    virtual void OpenLink(const std::string& address) = 0;
};

class Desktop final : public Object, public IDesktop {
public:
    void CopyText(const std::string& text) override;
    void OpenLink(const std::string& address) override;
};

}
