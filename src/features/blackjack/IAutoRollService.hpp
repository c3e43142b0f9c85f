#pragma once

#include "foundation/values/NotifiedProperty.hpp"

namespace Features::BlackJack {

// Whether the hands are drawn without taps.
class IAutoRollService {
public:
    virtual ~IAutoRollService() = default;
    virtual Foundation::IProperty<bool>& AutoRollEnabled() = 0;
};

}
