#pragma once

#include "engine/base/Object.hpp"
#include "features/blackjack/IAutoRollService.hpp"

namespace Features::BlackJack {

class AutoRollService final : public engine::Object, public IAutoRollService {
public:
    Foundation::IProperty<bool>& AutoRollEnabled() override { return _autoRollEnabled; }

private:
    Foundation::NotifiedProperty<bool> _autoRollEnabled;
};

}
