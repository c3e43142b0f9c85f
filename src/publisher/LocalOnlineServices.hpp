#pragma once

#include "engine/base/Object.hpp"
#include "publisher/IOnlineServices.hpp"

namespace Publisher {

// Has nobody to reach, so it is ready at once.
class LocalOnlineServices final : public engine::Object, public IOnlineServices {
public:
    engine::Task<> Initialize() override { return {}; }
};

}
