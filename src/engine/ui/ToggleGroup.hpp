#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/Component.hpp"

namespace engine {

class Toggle;

// Lets only one of its toggles be on.
class ToggleGroup final : public Component {
public:
    bool AllowsNone = false;

private:
    friend class Toggle;
    Ref<Toggle> _on;

    BOOST_DESCRIBE_CLASS(ToggleGroup, (), (AllowsNone), (), ())
};

}
