#include "features/kingdom/buildings/BuildElementsMonoComponent.hpp"

#include "features/kingdom/buildings/BuildMetaBuildingEffectMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaBuildingViewMonoComponent.hpp"
#include "ui/components/IndexMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;

void BuildElementsMonoComponent::Construct(const BiomeDataBuild& kingdom) {
    _island->SetSprite(kingdom.Island);
    for (const BiomeBuildingData& data : kingdom.Buildings) {
        auto& building = _building.Instantiate<BuildBiomeElement>(Holder());
        // What stands higher on the island stands behind.
        building.GetTransform().SetLocalPosition(Vector3(data.Place.x, data.Place.y, data.Place.y) *
                                                 SpriteRenderer::UnitSize);
        building.ResolveMonoComponent<Ui::IndexMonoComponent>()->Index = int(_buildBiomeElements.size());
        building.ResolveMonoComponent<BuildMetaBuildingViewMonoComponent>()->Construct(data);
        building.ResolveMonoComponent<BuildMetaBuildingEffectMonoComponent>()->Construct(data.Size);
        _buildBiomeElements.emplace_back(building);
    }
}

}
