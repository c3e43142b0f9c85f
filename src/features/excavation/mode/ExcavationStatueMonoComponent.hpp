#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/tasks/Task.hpp"
#include "features/excavation/rules/ExcavationRuntimeService.hpp"

namespace Features::Excavation {

// Has a setting for each stone of the stage.
class ExcavationStatueMonoComponent final : public engine::Component {
public:
    void Show(const StageData& stage, const std::vector<ExcavationFigureData>& figures);
    engine::Transform& Setting(int index) const { return _diamonds.at(std::size_t(index))->GetTransform(); }
    engine::Task<> EnableDiamond(int index, engine::CancellationToken token);
    // A new one rises from behind the ground.
    void Rise();

private:
    std::vector<engine::Ref<engine::Image>> _diamonds;
    engine::Ref<engine::Transform> _body;
    engine::Ref<engine::Image> _glow; // behind the setting that was filled last
    engine::Config<ExcavationConfig> _config;
    BOOST_DESCRIBE_CLASS(ExcavationStatueMonoComponent, (), (), (), (_diamonds, _body, _glow))
};

}
