#pragma once

#include "foundation/values/NotifiedProperty.hpp"

namespace Features::BlackJack {

class IAutoRollService {
public:
    virtual ~IAutoRollService() = default;
    virtual Foundation::IProperty<bool>& AutoRollEnabled() = 0;
};

}
