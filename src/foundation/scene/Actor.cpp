#include "foundation/scene/Actor.hpp"

namespace Foundation {

void Actor::Remember(engine::TypeKey kind, engine::Component* component) {
    if (!_monoComponentsMap.try_emplace(kind, component).second)
        throw std::logic_error(Holder().Path() + " already has a " + engine::TypeNameOf(*component));
}

}
