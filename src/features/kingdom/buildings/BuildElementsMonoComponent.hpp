#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "features/kingdom/BiomeDataBuild.hpp"
#include "features/kingdom/buildings/BuildBiomeElement.hpp"

namespace Features::Kingdom {

// Stands at the root of an island and puts the kingdom's buildings on it.
class BuildElementsMonoComponent final : public engine::Component {
public:
    void Construct(const BiomeDataBuild& kingdom);
    // By their index.
    const std::vector<engine::Ref<BuildBiomeElement>>& BuildBiomeElements() const {
        return _buildBiomeElements;
    }

private:
    engine::Ref<engine::SpriteRenderer> _island;
    engine::TemplateHandle _building;
    std::vector<engine::Ref<BuildBiomeElement>> _buildBiomeElements;

    BOOST_DESCRIBE_CLASS(BuildElementsMonoComponent, (), (), (), (_island, _building))
};

}
