#include "features/plinko/board/PlinkoFactory.hpp"

#include "logging/Log.hpp"

namespace Features::Plinko {

using namespace engine;

SceneObject* PlinkoFactory::Create(SceneObject& root, PlinkoActorType plinkoActorType) const {
    const auto& templates = _configuration->Templates;
    const auto element = templates.find(plinkoActorType);
    if (element != templates.end())
        return &element->second.Instantiate(root);
    Log::Plinko::Error("Out of range exception {}", NameOf(plinkoActorType));
    return nullptr;
}

}
